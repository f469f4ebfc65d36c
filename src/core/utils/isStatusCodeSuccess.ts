export const isStatusCodeSuccess = (status: number): boolean => status >= 200 && status < 300;
