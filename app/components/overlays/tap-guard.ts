/** On phones, `Pressable` ignores early taps itself. */
export const useTapGuard = () => undefined;
