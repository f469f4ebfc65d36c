/** "UserId" gives "USER_ID". */
export const pascalToSnake = (name: string): string => name.replace(/(?!^)[A-Z]/g, '_$&').toUpperCase();
