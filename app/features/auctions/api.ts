import { Api, path, type Envelope, type Token } from '@/core/api';

const ApiEndpoint = { GET_AUCTION: (id: string) => path`/myauction/${id}` };

export const requestAuctionAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.GET_AUCTION(id), 'GET', token);
