// Only browsers load the app in pieces.
export {};
