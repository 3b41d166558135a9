export const isTest = () => false;
