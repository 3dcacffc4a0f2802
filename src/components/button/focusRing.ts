// Phones draw their own mark around the focused control.
export {};
