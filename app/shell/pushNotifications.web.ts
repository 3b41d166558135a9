/** No messages are pushed to the browser build, and its start shouldn't carry the code for them. */
export const listenToBackgroundNotifications = () => undefined;
