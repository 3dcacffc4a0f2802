// A browser window is smaller than its screen, often by far: scaled by it, everything would shrink.
export const widthFactor = 1;
export const heightFactor = 1;

export const screenHeight = 800;
export const screenShortSide = 390;
