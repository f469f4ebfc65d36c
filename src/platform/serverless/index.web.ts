import type { Serverless } from './types';

const refuse = () => Promise.reject(new Error('The local operator has no cloud'));

export const serverless: Serverless = { signIn: refuse, invoke: refuse };
