/** Examples. */
export const notificationList = [
  {
    title: 'Your order was executed',
    description: 'You have bought 2 shares of Apple Inc. They are part of your portfolio now.',
    date: '2h',
    isRead: true,
    category: '',
  },
  {
    title: 'The market closes early tomorrow',
    description: 'On the day before the holiday the US market closes at 1:00 PM in New York.',
    date: '5h',
    isRead: false,
    category: '',
  },
];
