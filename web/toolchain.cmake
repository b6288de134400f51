# Compiles for the browser. The compiler is the system's, so that the compiler cache works as it does for the desktop;
# headers, libraries and linker are those of the toolchain that web/tools/prepare has unpacked.

set(CMAKE_SYSTEM_NAME Generic)
set(CMAKE_SYSTEM_PROCESSOR wasm32)
set(EMSCRIPTEN_FOLDER ${CMAKE_CURRENT_LIST_DIR}/../build/phone/emscripten CACHE PATH "The unpacked toolchain")
cmake_path(ABSOLUTE_PATH EMSCRIPTEN_FOLDER NORMALIZE)
set(EMSCRIPTEN_SHARE ${EMSCRIPTEN_FOLDER}/usr/share/emscripten)

set(CMAKE_C_COMPILER clang-19)
set(CMAKE_CXX_COMPILER clang++-19)
set(CMAKE_AR /usr/bin/llvm-ar-19)
set(CMAKE_RANLIB /usr/bin/llvm-ranlib-19)
set(CMAKE_C_COMPILER_TARGET wasm32-unknown-emscripten)
set(CMAKE_CXX_COMPILER_TARGET wasm32-unknown-emscripten)
set(CMAKE_SYSROOT ${EMSCRIPTEN_SHARE}/cache/sysroot)
set(CMAKE_TRY_COMPILE_TARGET_TYPE STATIC_LIBRARY)
set(CMAKE_FIND_ROOT_PATH_MODE_PROGRAM NEVER)
# The options with which the toolchain's own driver calls the compiler.
set(CMAKE_C_FLAGS_INIT "-fwasm-exceptions -mllvm -wasm-enable-sjlj -mllvm -disable-lsr \
-mllvm -combiner-global-alias-analysis=false")
set(CMAKE_CXX_FLAGS_INIT "${CMAKE_C_FLAGS_INIT}")
set(CMAKE_CXX_LINK_EXECUTABLE
    "${CMAKE_COMMAND} -E env EM_CONFIG=${EMSCRIPTEN_FOLDER}/config ${EMSCRIPTEN_SHARE}/em++ -fwasm-exceptions <LINK_FLAGS> <OBJECTS> -o <TARGET> <LINK_LIBRARIES>")
