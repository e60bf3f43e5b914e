/** Values that the build may set, as `VITE_STORAGE_KEY=… npm run build`; the game runs without any of them. */
const given: Readonly<Record<string, string | undefined>> = import.meta.env ?? {};

function text(name: string, otherwise = ""): string {
	return given[`VITE_${name}`] ?? otherwise;
}

const SHARE_TITLE = "这道题难住了好多人，你来试试？";

/** Everything that differs between one delivery of the game and another. */
export const settings = {
	/** On: adverts and reports go to no host, and the level select begins with the whole level table. */
	isDebug: text("DEBUG", "1") === "1",

	/** Pass phrases of the player's stored records: records written under others cannot be read. */
	storageKey: text("STORAGE_KEY", "qoz"),
	storageIv: text("STORAGE_IV", "puzzles"),

	/** The game's id on its host platform. */
	appId: text("APP_ID"),

	/** Outside customer-service chat; without an address the button does nothing. */
	customerServiceUrl: text("CUSTOMER_SERVICE_URL"),
	customerServiceCorpId: text("CUSTOMER_SERVICE_CORP_ID"),

	/** Texts that switch on developer modes when typed into the redeem screen. An unset one matches nothing. */
	developerCodes: {
		testRun: text("CODE_TEST_RUN"),
		ai: text("CODE_AI"),
		gm: text("CODE_GM"),
	},

	/** Base addresses of the game's own web services, without a slash at the end. Unset: not asked. */
	services: {
		game: text("GAME_SERVICE"),
		redeem: text("REDEEM_SERVICE"),
		statistics: text("STATISTICS_SERVICE"),
	},

	/** What the notices say where the host brings no record of its own. */
	notice: {
		copyrightOwner: text("COPYRIGHT_OWNER", "星桥互动科技有限公司"),
		copyrightNum: text("COPYRIGHT_NUMBER", "SR2025000001"),
		prodName: text("PRODUCT_NAME", "Vantrel"),
		company: text("COMPANY", "星桥互动科技有限公司"),
	},

	/** What the host platforms know of this game. An advert without a unit id is never asked for. */
	platform: {
		wx: {
			videoId: text("WX_VIDEO"),
			/** One of them is picked for each banner; commas stand between them. */
			bottomBannerId: text("WX_BANNERS").split(",").filter(Boolean),
			interstitialId: text("WX_INTERSTITIAL"),
			customAd: text("WX_CUSTOM"),
			gridId: text("WX_GRID"),
			gameBannerId: text("WX_GAME_BANNER"),
			gameIconId: text("WX_GAME_ICON"),
			shareTitle: text("WX_SHARE_TITLE", SHARE_TITLE),
			shareImage: text("WX_SHARE_IMAGE"),
			/** The program that the large picture of the pause popup leads to. */
			recommendedAppId: text("WX_RECOMMENDED_APP"),
		},
		qq: {
			videoId: text("QQ_VIDEO"),
			bottomBannerId: text("QQ_BANNER"),
			ruinsBannerId: text("QQ_RUINS_BANNER"),
			shareTitle: text("QQ_SHARE_TITLE", SHARE_TITLE),
		},
		tt: {
			/** The base address of the login service. */
			loginService: text("TT_LOGIN_SERVICE"),
			videoId: text("TT_VIDEO"),
			bannerId: text("TT_BANNER"),
			interstitialId: text("TT_INTERSTITIAL"),
			/** The host's template for shared cards. */
			shareId: text("TT_SHARE"),
			shareTitle: text("TT_SHARE_TITLE"),
		},
		ks: { videoId: text("KS_VIDEO"), interstitialId: text("KS_INTERSTITIAL") },
		oppo: {
			videoId: text("OPPO_VIDEO"),
			bannerId: text("OPPO_BANNER"),
			nativeIds: { interstitial: text("OPPO_NATIVE_INTERSTITIAL"), banner: text("OPPO_NATIVE_BANNER") },
		},
		vivo: {
			videoId: text("VIVO_VIDEO"),
			bannerId: text("VIVO_BANNER"),
			nativeIds: { interstitial0: text("VIVO_NATIVE_INTERSTITIAL"), banner0: text("VIVO_NATIVE_BANNER") },
		},
		mz: {
			videoId: text("MZ_VIDEO"),
			bannerId: text("MZ_BANNER"),
			nativeId: text("MZ_NATIVE"),
			interstitialId: text("MZ_INTERSTITIAL"),
		},
		hw: {
			/** The game's id for the real-name login. */
			appId: text("HW_APP_ID"),
			videoId: text("HW_VIDEO"),
			nativeIds: { banner: text("HW_NATIVE_BANNER") },
			shareTitle: text("HW_SHARE_TITLE", SHARE_TITLE),
		},
		bd: {
			appSid: text("BD_APP_SID"),
			videoId: text("BD_VIDEO"),
			bannerId: text("BD_BANNER"),
			shareTitle: text("BD_SHARE_TITLE"),
			shareImageUrl: text("BD_SHARE_IMAGE"),
		},
	},
};
