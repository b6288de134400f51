// Empty: in the page's version, the whole class is in the header.
