/** Tunable values. A reader replaces an absent, empty or zero value by a fallback of its own. */
export const parameters = {
  kaleon_max_events_sent: 15,
  kaleon_default_send_queue: 10000,
};
