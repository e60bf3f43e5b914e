// Stands in for files of packages that the game has no use for.
export {};
