/** The pages of the service's web site that the settings lead to: a text's key and a path for each. */
export const informationGroups = [
  {
    title: 'settings.informationAboutSite',
    iconName: 'info_page',
    pages: [
      ['settings.commission', '/commissions?tab=input_output'],
      ['settings.news', '/news'],
      ['settings.p2pTradingRules', '/rules'],
      ['settings.changeLog', '/change-log'],
      ['settings.cryptocurrencies', '/help/faq?ccy'],
      ['settings.systemStatus', '/system-status'],
      ['settings.reviewsAboutSite', '/reviews-about-site'],
    ],
  },
  {
    title: 'settings.aboutUs',
    iconName: 'about',
    pages: [
      ['settings.whatIsSite', '/static-page/about_us/what_is_site'],
      ['settings.choiceFreePeople', '/static-page/about_us/bitcoin_choice_of_free_people'],
      ['settings.howTradeExchange', '/landing/trading'],
      ['settings.howTradeP2P', '/landing/p2p'],
      ['settings.learnMoreAboutP2PWorks', '/about-p2p'],
    ],
  },
  {
    title: 'settings.documents',
    iconName: 'dock',
    pages: [
      ['settings.privacyPolicy', '/static-page/documentation/privacy_policy'],
      ['settings.termsConditions', '/static-page/documentation/terms_and_conditions'],
      ['settings.cookiePolicy', '/static-page/documentation/cookie_files'],
      ['settings.disclaimer', '/static-page/documentation/disclaimer'],
      ['settings.companyDetails', '/static-page/documentation/company_info'],
      ['settings.apiDocumentation', '/static/api-doc/'],
    ],
  },
  {
    title: 'settings.safety',
    iconName: 'security',
    pages: [
      ['settings.safetyTips', '/static-page/safety/safety_tips'],
      ['settings.5reasonsReliabilityConfidence', '/static-page/safety/guarantees'],
    ],
  },
] as const;
