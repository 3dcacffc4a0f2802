/** A phone has them built in, see app.json. */
export const useAppFonts = () => true;
