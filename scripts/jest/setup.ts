// Runs before each test file's own imports.
