/** Examples of linked accounts; no screen shows them yet. */
export const bankList = [
  {
    id: '001',
    bankName: 'HDFC',
    bankIFSC: 'HDFC0000123',
    bankLogo: 'https://logos.example.com/hdfc.png',
    accountNo: '501000123456',
    accountName: 'Account Holder',
    city: 'Mumbai',
  },
  {
    id: '002',
    bankName: 'ICICI',
    bankIFSC: 'ICIC0000456',
    bankLogo: 'https://logos.example.com/icici.png',
    accountNo: '000401654321',
    accountName: 'Account Holder',
    city: 'Bengaluru',
  },
] as const;
