import axios from 'axios';
import type { AxiosInstance } from 'axios';

import { reachable } from '@/platform/addresses';

import { refusePage } from './refusePage';

const timeout = 30_000;
const isFine = (status: number) => (status >= 200 && status < 300) || status === 304;

export function createAxiosClient(): AxiosInstance {
  const client = axios.create({ timeout, validateStatus: isFine });
  client.interceptors.request.use((request) => ({ ...request, url: reachable(request.url ?? '') }));
  client.interceptors.response.use((response) => {
    refusePage(response.data, response.status, String(response.config.headers.getAccept()));
    return response;
  });
  return client;
}
