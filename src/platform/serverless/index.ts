import type { Serverless } from './types';

const refuse = () => Promise.reject(new Error("The cloud vendor's library is no part of this build"));

export const serverless: Serverless = { signIn: refuse, invoke: refuse };
