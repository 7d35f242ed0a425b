export const banners: Record<string, { id: string; bannerAltText: string; bannerAction: string }[]> = {
  NORMAL: [
    { id: 'wiecej-internetu', bannerAltText: 'Więcej internetu na wakacje', bannerAction: 'app://LeadForm' },
    { id: 'raty-zero', bannerAltText: 'Telefony na raty 0%', bannerAction: 'app://InstallmentsView' },
  ],
  TELCO_OFFER: [{ id: 'swiatlowod', bannerAltText: 'Światłowód do domu', bannerAction: 'app://LeadForm' }],
};
