import { StringConst } from '#/localization/texts';
import { type SvgIcon, Svgs } from '#/shell/icons';

/** The industries of each sector, by their codes: the name of each in `StringConst.CriteriaValue`. */
export const BasicMaterialIndustries = {
  10110: 'agriculture',
  10120: 'buildingMaterials',
  10130: 'chemicals',
  10140: 'forestProducts',
  10150: 'metalsMining',
  10160: 'steel',
} as const;
export const ConsumerCyclicalIndustries = {
  10200: 'vehiclesParts',
  10220: 'furnishingsFixturesAppliance',
  10230: 'homebuildingConstruction',
  10240: 'manufacturingApparelFurniture',
  10250: 'packagingContainers',
  10260: 'personalServices',
  10270: 'restaurants',
  10280: 'retailCyclical',
  10290: 'travelLeisure',
} as const;
export const FinancialServicesIndustries = {
  10310: 'assetManagement',
  10320: 'banks',
  10330: 'capitalMarkets',
  10340: 'insurance',
  10350: 'diversifiedFinancialServices',
  10360: 'creditServices',
} as const;
export const RealEstateIndustries = { 10410: 'realEstateServices', 10420: 'reits' } as const;
export const ConsumerDefensiveIndustries = {
  20510: 'beveragesAlcoholic',
  20520: 'beveragesNonAlcoholic',
  20525: 'consumerPackagedGoods',
  20540: 'education',
  20550: 'retailDefensive',
  20560: 'tobaccoProducts',
} as const;
export const HealthcareIndustries = {
  20610: 'biotechnology',
  20620: 'drugManufacturers',
  20630: 'healthcarePlans',
  20645: 'healthcareProvidersServices',
  20650: 'medicalDevicesInstruments',
  20660: 'medicalDiagnosticsResearch',
  20670: 'medicalDistribution',
} as const;
export const UtilitiesIndustries = {
  20710: 'utilitiesIndependentPowerProducers',
  20720: 'utilitiesRegulated',
} as const;
export const CommunicationIndustries = {
  30810: 'telecommunicationServices',
  30820: 'mediaDiversified',
  30830: 'interactiveMedia',
} as const;
export const EnergyIndustries = { 30910: 'oilGas', 30920: 'otherEnergySources' } as const;
export const IndustrialsIndustries = {
  31010: 'aerospaceDefense',
  31020: 'businessServices',
  31030: 'conglomerates',
  31040: 'construction',
  31050: 'farmHeavyConstructionMachinery',
  31060: 'industrialDistribution',
  31070: 'industrialProducts',
  31080: 'transportation',
  31090: 'wasteManagement',
} as const;
export const TechnologyIndustries = {
  31110: 'software',
  31120: 'hardware',
  31130: 'semiconductors',
} as const;

const { DashboardV3 } = StringConst;

interface Sector {
  key: string;
  code: string;
  industries: Readonly<Record<number, keyof typeof StringConst.CriteriaValue>>;
  label: string;
}

const sector = (code: string, key: string, label: string, industries: Sector['industries']): Sector => ({
  key,
  code,
  industries,
  label,
});

/** The sectors in the order of their codes, in which they are always shown. */
const sectors = [
  sector('101', 'basicMaterial', DashboardV3.basicMaterial, BasicMaterialIndustries),
  sector('102', 'consumerCyclical', DashboardV3.consumerCylical, ConsumerCyclicalIndustries),
  sector('103', 'financialServices', DashboardV3.financial, FinancialServicesIndustries),
  sector('104', 'realEstate', DashboardV3.realEstate, RealEstateIndustries),
  sector('205', 'consumerDefensive', DashboardV3.defensive, ConsumerDefensiveIndustries),
  sector('206', 'healthcare', DashboardV3.healthcare, HealthcareIndustries),
  sector('207', 'utilities', DashboardV3.utilities, UtilitiesIndustries),
  sector('308', 'communicationServices', DashboardV3.communicationServices, CommunicationIndustries),
  sector('309', 'energy', DashboardV3.energy, EnergyIndustries),
  sector('310', 'industrials', DashboardV3.industrials, IndustrialsIndustries),
  sector('311', 'technology', DashboardV3.technology, TechnologyIndustries),
];

export const StockScreenerSectors: Readonly<Record<string, Sector | undefined>> = Object.freeze(
  Object.fromEntries(sectors.map((entry) => [entry.code, entry])),
);

/** What a sector is called among the funds by sector. */
export const LevelCodeToIndustryMap: Readonly<Record<string, string | undefined>> = Object.freeze({
  101: 'MATERIALS',
  102: 'CONSUMER_DISCRETIONARY',
  103: 'FINANCIALS',
  104: 'REAL_ESTATE',
  205: 'CONSUMER_STAPLES',
  206: 'HEALTH_CARE',
  207: 'UTILITIES',
  308: 'TELECOMMUNICATION',
  309: 'ENERGY',
  310: 'INDUSTRIALS',
  311: 'INFORMATION_TECHNOLOGY',
});

const icons: Readonly<Record<string, SvgIcon>> = {
  basicMaterial: Svgs.BasicMaterial,
  consumerCyclical: Svgs.Consumer,
  financialServices: Svgs.Financial,
  realEstate: Svgs.RealEstate,
  consumerDefensive: Svgs.Defensive,
  healthcare: Svgs.Healthcare,
  utilities: Svgs.Utilities,
  communicationServices: Svgs.Communication,
  energy: Svgs.Energy,
  industrials: Svgs.Industrials,
  technology: Svgs.Technology,
};

export const getSectorOptions = () => sectors.map(({ label, code }) => ({ label, value: code }));

export const getSectorialScreeners = () =>
  sectors.map(({ code, label, key }) => ({ id: code, name: label, icon: icons[key] as SvgIcon }));
