let isAllowed = true;

/**
 * Whether a link that was made for another user is answered by an alert, and whether forms open by link. Off from a
 * sign-out until the next link arrives.
 */
export const onDeepLink = (): boolean => isAllowed;

export function setOnDeepLink(allowed: boolean): void {
  isAllowed = allowed;
}
