import { AppConst } from '#/shell/config';

/** Where the operator can be reached. */
export const contactDetails = Object.freeze({
  days: 'Monday - Friday',
  time: '9:00 AM - 5:00 PM',
  phone: ['+1 2025550134', '+1 2025550178'],
  email: AppConst.helpEmail,
  address: '12th Floor, 400 Harbour Street, Wilmington, DE 19801, United States',
  mailingAddress: 'PO Box 5120, Wilmington, DE 19808, United States',
  fbLink: 'https://www.facebook.com/lumeno',
  instaLink: 'https://www.instagram.com/lumeno',
  twitterLink: 'https://twitter.com/lumeno',
});
