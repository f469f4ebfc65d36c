import axios from 'axios';
import type { AxiosInstance } from 'axios';

import { reachable } from '@/platform/addresses';

const timeout = 30_000;
const isFine = (status: number) => (status >= 200 && status < 300) || status === 304;

export function createAxiosClient(): AxiosInstance {
  const client = axios.create({ timeout, validateStatus: isFine });
  client.interceptors.request.use((request) => ({ ...request, url: reachable(request.url ?? '') }));
  return client;
}
