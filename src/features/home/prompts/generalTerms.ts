import { settings } from '@/core/settings'

/** Each section is its heading and its paragraphs. */
const sections = [
  [
    'Agreement between you and Morlen LLC',
    `These general terms and conditions (the “Terms”) are an agreement between MORLEN LLC (“Morlen”, “we”, “us”), which manages the communities in which you own, rent or occupy a home, and you, the person who uses the website ${settings.portal}, the mobile application that belongs to it, and the services offered through them (together, the “Website”). They apply whether you use the Website as an owner, a tenant, a member of a resident’s household, a representative or a guest.`,
    'Please read the Terms before you use the Website. By opening an account, by choosing “I AGREE” or by continuing to use the Website, you confirm that you have read and understood them, that you are at least 18 years old and legally able to enter into an agreement, and that, where you act for somebody else, you have the authority to do so. If you do not agree to the Terms, please do not use the Website. Your sale and purchase agreement, your tenancy contract and any other signed agreement about your home remain in force; where one of them differs from these Terms, the signed agreement prevails for the matter it governs. Together with our Privacy Policy, the Community Handbook and the conditions shown with a service, these Terms are the whole agreement between us about the use of the Website, and they replace earlier versions.',
  ],
  [
    'Ownership of the Content',
    'All texts, pictures, drawings, plans, videos, sounds, forms, software and data on the Website, and the way in which they are selected and arranged (the “Content”), belong to Morlen LLC or to those who have licensed them to us. We give you a personal, limited, revocable and non-transferable right to view the Content, and to download and print it, for your own use in connection with your home and your community. You may not remove a copyright or ownership notice, and any other use needs our prior written consent. What you post or upload yourself remains yours; you permit us, free of charge, to store, show and adapt it as far as this is needed to run the Website and to handle your requests, and you confirm that you have the right to give us this permission.',
  ],
  [
    'Use of the Website',
    'You may use the Website only for lawful purposes and in the way it is meant to be used. In particular, you agree not to: 1. break any law or regulation that applies to you, or help anybody else to do so; 2. post or send anything that is false, misleading, defamatory, obscene, threatening, discriminatory or offensive to religion or public morals; 3. pretend to be another person, or misstate your connection with a person, a unit or a company; 4. collect, publish or pass on personal data of other residents or of our staff without their consent; 5. sign in to an account that is not yours, or let others use your account; 6. probe, scan or test the security of the Website, or get around a measure that protects it; 7. introduce a virus or any other code that could harm, interrupt or slow down a system or a device; 8. copy the Website or its data by automated means, such as robots, crawlers or scrapers; 9. advertise, sell or canvass for goods, services, causes or memberships without our written consent; 10. take apart, decompile or imitate the Website’s software, except where the law expressly allows it.',
    'We may remove anything that breaks these rules, without notice where the matter is urgent. We are not obliged to review what users post before it appears, and we do not adopt their opinions as our own. If you see something on the Website that you believe to be unlawful or harmful, please tell us, and we will look into it.',
  ],
  [
    'Accounts, Membership, Purchases and Payments',
    'Some services are open only to people with an account. When you register, you agree to give information that is true, current and complete, and to keep it so. We may ask for documents that show who you are and how you are connected with a unit, and we may decline, limit or close an account if they are missing, have expired or cannot be verified. An account is personal and cannot be transferred; it may be closed when you no longer own, rent or occupy a home in a community that we manage.',
    'Your password and any one-time code are for you alone. You are responsible for keeping them secret, for the devices on which you stay signed in, and for what is done through your account, unless it was done without your knowledge and you took reasonable care. Please tell us at once if you suspect that somebody else has used your account, so that we can protect it.',
    'Through the Website you can pay service charges, utility charges, rent, fees, deposits and penalties, and book amenities, classes, storage and other services. A booking or request is accepted only when we confirm it. The price is the one shown when you confirm the payment, in United Arab Emirates dirhams (AED), and it includes value added tax where this applies, unless we say otherwise. Age limits, house rules, cancellation periods and similar conditions that are shown with a service form part of your booking.',
    'Invoices are due on the date they state. If you pay late, we may add the charges that the law, your contract or the rules of your community provide for, and we may suspend services that depend on payment as far as the law allows. If you believe that an invoice is wrong, please tell us before its due date, say why, and pay the part that you do not dispute.',
    'Card and wallet payments are processed by licensed payment providers under their own conditions; we do not receive or keep your full card number. By paying, you confirm that you are entitled to use the chosen means of payment. A payment counts as made when the provider has confirmed it to us. Refunds are made under the conditions of the service concerned and, where possible, by the means with which you paid; a bank may need several working days to show them. If a payment was taken twice or by mistake, we will return it once we have verified this.',
  ],
  [
    'Privacy',
    'We handle personal data in accordance with the data protection laws of the United Arab Emirates and with our Privacy Policy, which is part of these Terms. We use your data to manage your account, your home and your community, to answer your requests, to take payments, to keep the community safe, to meet our legal duties and, where you have agreed, to tell you about offers. We share it with others only (a) where this is needed to provide a service you have asked for, (b) where the law or an authority requires it, or (c) with your consent. You may ask us which data we hold about you, and have them corrected or, where no legal duty prevents it, deleted. We keep your data for as long as one of these purposes or a legal duty requires it, and no longer. The Website also remembers settings on your device and counts how its pages are used, so that we can improve them. No transmission over the internet is entirely secure, and we ask you to protect your own devices with care.',
  ],
  [
    'Accuracy of Information',
    'We take care that the information on the Website is correct and up to date, but it may contain errors, be incomplete or have been overtaken by events. Plans, pictures, measurements, prices, times and the availability of services may change. We may correct errors and update information at any time, also after a request has been sent; if a correction affects a booking that you have already paid for, you may accept the change or withdraw and have your payment returned. Nothing on the Website is legal, financial, technical or investment advice. Before you make a decision that matters to you, please check the facts with us or with a qualified adviser.',
  ],
  [
    'Services of Other Parties',
    'Some services that you find on the Website are provided by other parties, such as contractors, instructors, delivery and moving companies, payment providers, utility companies and public authorities. When you order such a service, your agreement about it is with that party, on that party’s conditions, and we pass on only the information that is needed to provide it. We choose the partners that we present with reasonable care. We are not, however, a party to your agreement with them and do not answer for the quality, safety, timing or legality of what they provide, unless the law makes us responsible or we have expressly accepted responsibility in writing. If you have a complaint about one of our partners, please let us know as well: we will pass it on and take it into account when we choose partners in the future.',
  ],
  [
    'Links to Other Websites',
    'The Website may contain links to websites and applications that we do not operate. They are there for your convenience, and a link does not mean that we recommend or have examined what lies behind it. Other websites have terms and privacy policies of their own, which we encourage you to read. We are not responsible for their content, their products or any loss that arises from your use of them. If you wish to place a link to the Website on a page of your own, you may do so as long as the link is fair and lawful, does not suggest an association or approval that does not exist, and does not show our pages inside yours. We may withdraw this permission at any time.',
  ],
  [
    'Intellectual Property',
    'The name Morlen, our logos, the names of our communities and the look of the Website are trade marks, trade names or designs of Morlen LLC, its affiliates or its licensors. Other names and marks belong to their respective owners. Nothing in these Terms gives you a right to use any of them without the owner’s prior written consent. If you believe that something on the Website infringes your own rights, please send us (a) a description of the work or mark, (b) the place on the Website where it appears, (c) your contact details, and (d) a statement that you are the owner of the right or act on the owner’s behalf. We will examine your notice, hear the person who posted the material where this is appropriate, and remove whatever infringes the rights of others. Anybody who does so repeatedly may lose their account.',
  ],
  [
    'Disclaimer of Warranty',
    'To the fullest extent that the law allows, the Website is provided “as is” and “as available”. MORLEN LLC gives no warranty, express or implied, that the Website will meet your particular requirements, that it will be uninterrupted, timely, secure or free of errors, that every defect will be corrected, or that it will work with every device, network or browser. Notifications and text messages depend on networks that we do not control and may arrive late or not at all, so please check your invoices and bookings on the Website from time to time. We may interrupt the Website for maintenance, and we try to announce longer interruptions in advance. In an emergency, such as a fire, a gas leak or danger to life, do not rely on the Website: call the emergency services and the security desk of your community. Nothing in this section limits a warranty or a right that the law gives you and that cannot be excluded.',
  ],
  [
    'Limitation of Liability',
    'To the fullest extent that the law allows, Morlen LLC, its affiliates, directors, employees and agents are not liable for (a) indirect or consequential loss, (b) loss of profit, income, opportunity, goodwill or data, or (c) loss caused by events beyond our reasonable control, that arises from the use of the Website or from the inability to use it. Where we are liable in connection with the Website, our total liability to you is limited to the amount that you paid through the Website for the service concerned during the twelve months before the event. Nothing in these Terms excludes or limits liability for fraud, for gross mistake or wilful misconduct, for death or personal injury caused by our negligence, or for anything else for which liability cannot be excluded or limited by law.',
  ],
  [
    'Indemnification',
    'You agree to compensate Morlen LLC, its affiliates, directors, employees and agents for losses, damages, fines and reasonable costs, including legal fees, that result from a claim of another person, to the extent that the claim arises from (a) your breach of these Terms, (b) your unlawful use of the Website, (c) anything that you posted or uploaded, or (d) your infringement of another person’s rights. We will inform you of such a claim without undue delay, give you a fair opportunity to comment on it, and take reasonable steps to keep the loss small. This section does not apply to the extent that we caused the loss ourselves.',
  ],
  [
    'Violation of the Terms',
    'If you break these Terms, or if we have good reason to believe that you have, we may take the steps that are reasonable in the circumstances. We may (a) warn you, (b) remove what you have posted, (c) cancel a booking, (d) suspend or close your account, (e) inform the authorities, and (f) claim compensation before the competent court. Unless the matter is urgent or the law forbids it, we will first tell you what is wrong and give you the opportunity to put it right. Amounts that were due before your account was suspended or closed remain due. If we do not act on a violation at once, we do not give up the right to act on it, or on a similar one, later.',
  ],
  [
    'Severability',
    'If a competent court or authority finds a provision of these Terms to be invalid, unlawful or unenforceable, that provision applies to the extent that the law permits, and otherwise it is treated as removed. The other provisions remain in full force. In place of the provision that was removed, the parties will apply a valid one that comes as close as possible to its purpose. The headings are there to help the reader and do not affect the meaning of the text. You may not transfer your rights and obligations under these Terms to anybody else without our written consent. We may transfer ours to a company of our group, or to a company that takes over the management of your community, and will inform you if we do; your rights will not be reduced by this.',
  ],
  [
    'Dispute Resolution',
    'These Terms are governed by the laws of the Emirate of Abu Dhabi and the federal laws of the United Arab Emirates that apply there. If you have a complaint, please write to us first: most matters can be settled quickly by talking about them. If we have not found a solution within thirty days of receiving your written complaint, either of us may bring the dispute before the courts of Abu Dhabi, or before the special committee or centre that the law provides for disputes of its kind, such as those about tenancies. While a dispute is pending, both sides continue to perform the obligations that are not in dispute. The Terms may be published in Arabic and in English; if the two texts differ, the courts will rely on the Arabic text.',
  ],
  [
    'Void Where Prohibited',
    'We operate the Website from the United Arab Emirates for the residents and owners of the communities that we manage. Not every service is available to every person, in every community or in every country. An offer made on the Website is void wherever it is prohibited by law. If you use the Website from another country, you do so on your own initiative, and you are responsible for complying with the laws that apply there, including those on the export of software and on payments across borders.',
  ],
  [
    'Changes and Amendments',
    'We may change the Website and its services, and we may amend these Terms, for example when the law, our services or the security of the Website require it. The current Terms are always available on the Website, with the date of their last update. We will announce an important change through the Website or by e-mail a reasonable time before it takes effect. A change does not apply to bookings and payments that were confirmed before it took effect. If you continue to use the Website afterwards, you accept the amended Terms; if you do not agree to them, you may stop using the Website and ask us to close your account at no cost.',
  ],
  [
    'Acceptance of the Terms',
    'By choosing “I AGREE”, you accept these Terms in full and agree that your electronic acceptance has the same effect as your signature on paper. We keep a record of the fact and the time of your acceptance. You also agree that we may send you notices, invoices, receipts and other communications electronically, through the Website, by e-mail or by text message, and that they satisfy a requirement of written form wherever the law permits this. Please keep your contact details up to date, so that our messages reach you.',
  ],
  [
    'Acceptance of the Community Rules and Regulations',
    'You also accept the rules and regulations of your community as they are set out in the Community Handbook, which you can read on the Website. Among other things, they concern (a) the use of shared areas and amenities, (b) noise, waste and parking, (c) pets, (d) alterations and work in your home, (e) moving in and moving out, and (f) safety and security. You agree to follow them and to see to it that your household, your guests, your domestic staff and your contractors do the same. Owners who let their unit inform their tenants of the rules. Breaking them can lead to a warning, to a fine that the rules provide for, or to the loss of access to an amenity, and whoever causes damage in the shared areas bears the cost of its repair. If the Community Handbook and these Terms differ on the use of the community, the Community Handbook prevails.',
  ],
  [
    'Contact',
    `If you have a question about these Terms, or wish to send us a notice or a complaint, please write to Morlen LLC through the Website, ${settings.portal}, or speak to the management office of your community. Please give your name, your unit and a way to reach you. We will send our answer to the contact details in your account.`,
    'Last updated: 22 May 2019',
  ],
] as const

/** What a resident agrees to when using the app at all. */
export const generalTermsHtml = `<html>${sections
  .map(
    ([heading, ...paragraphs]) => `<h5>${heading}</h5>${paragraphs.map((text) => `<p>${text}</p>`).join('')}`,
  )
  .join('')}</html>`
