/** Shows the mails that the user has got, in the application for them. Tells whether there is one; never fails. */
export type OpenMailInbox = () => Promise<boolean>;
