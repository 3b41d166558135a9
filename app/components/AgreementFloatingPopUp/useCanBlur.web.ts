export const useCanBlur = () => true;
