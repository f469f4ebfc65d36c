/*
 * Asks the gateway for the blocked calls of one phone number, through a typed GraphQL document and
 * a function that runs it on the client its caller gives.
 */
import { graphDocument } from '@/core/gateway/graphDocument';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Answered } from '@/core/types/Answered';

/**
 * The query text below has to select these same fields, because the compiler can't compare that
 * text with this type.
 */
export type BlockedCall = Answered<{ calledNumber: string; calledNumberTruncated: string; date: string }>;

/** The gateway applies the window of 14 days, and gives the newest first. */
const GET_BLOCKED_CALLS = graphDocument<
  { blockedCalls?: { items?: BlockedCall[] | null } | null },
  { number: string }
>(`
  query GetBlockedCalls($number: String!) {
    blockedCalls(number: $number) {
      items {
        calledNumber
        calledNumberTruncated
        date
      }
    }
  }
`);

export const getBlockedCalls = (client: GraphClient, variables: { number: string }) =>
  client.query({ query: GET_BLOCKED_CALLS, variables });
