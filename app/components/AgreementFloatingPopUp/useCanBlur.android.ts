/** A dialog is a window of its own here, and can't blur what lies in another. */
export const useCanBlur = () => false;
