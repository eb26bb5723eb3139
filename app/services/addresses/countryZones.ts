type Zone = { code: string; name: string; french?: string }

const parseZone = (text: string): Zone => {
  const [code, name, french] = text.split(':')
  return { code, name, french }
}

const parseZones = (text: string) =>
  text
    .trim()
    .split(/\s*\n\s*/)
    .map(parseZone)

/** The states and provinces of the countries whose addresses name them. */
export const countryZones: Record<string, Zone[] | undefined> = {
  CA: parseZones(`
    AB:Alberta
    BC:British Columbia:Colombie-Britannique
    MB:Manitoba
    NB:New Brunswick:Nouveau-Brunswick
    NL:Newfoundland and Labrador:Terre-Neuve-et-Labrador
    NT:Northwest Territories:Territoires du Nord-Ouest
    NS:Nova Scotia:Nouvelle-Écosse
    NU:Nunavut
    ON:Ontario
    PE:Prince Edward Island:Île-du-Prince-Édouard
    QC:Quebec:Québec
    SK:Saskatchewan
    YT:Yukon
  `),
  US: parseZones(`
    AL:Alabama
    AK:Alaska
    AZ:Arizona
    AR:Arkansas
    CA:California:Californie
    CO:Colorado
    CT:Connecticut
    DE:Delaware
    DC:District of Columbia
    FL:Florida:Floride
    GA:Georgia:Géorgie
    HI:Hawaii
    ID:Idaho
    IL:Illinois
    IN:Indiana
    IA:Iowa
    KS:Kansas
    KY:Kentucky
    LA:Louisiana:Louisiane
    ME:Maine
    MD:Maryland
    MA:Massachusetts
    MI:Michigan
    MN:Minnesota
    MS:Mississippi
    MO:Missouri
    MT:Montana
    NE:Nebraska
    NV:Nevada
    NH:New Hampshire
    NJ:New Jersey
    NM:New Mexico:Nouveau-Mexique
    NY:New York
    NC:North Carolina:Caroline du Nord
    ND:North Dakota:Dakota du Nord
    OH:Ohio
    OK:Oklahoma
    OR:Oregon
    PA:Pennsylvania:Pennsylvanie
    RI:Rhode Island
    SC:South Carolina:Caroline du Sud
    SD:South Dakota:Dakota du Sud
    TN:Tennessee
    TX:Texas
    UT:Utah
    VT:Vermont
    VA:Virginia:Virginie
    WA:Washington
    WV:West Virginia:Virginie-Occidentale
    WI:Wisconsin
    WY:Wyoming
  `),
  AU: parseZones(`
    ACT:Australian Capital Territory
    NSW:New South Wales
    NT:Northern Territory
    QLD:Queensland
    SA:South Australia
    TAS:Tasmania
    VIC:Victoria
    WA:Western Australia
  `),
}
