// Empty: here the whole class is in the header.
