/** The key of builds that speak to the local operator. */
export const localKey = 'A7nQ2vXc9LmR4tKz';
