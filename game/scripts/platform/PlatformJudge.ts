import { type HostName, hostObject } from "./hostObject";
import { qg } from "./hosts/qg";
import { wx } from "./hosts/wx";
import { attempt } from "./shared/attempt";

const has = (name: HostName) => hostObject(name) !== undefined;

/** The hosts, in the order in which they are looked for, since some also install another's object. */
const HOSTS = {
	ks: () => PlatformJudge.isKS,
	wx: () => PlatformJudge.isWX,
	oppo: () => PlatformJudge.isOppo,
	vivo: () => PlatformJudge.isVivo,
	mz: () => PlatformJudge.isMZ,
	qq: () => PlatformJudge.isQQ,
	hw: () => PlatformJudge.isHW,
	tt: () => PlatformJudge.isTT,
	bd: () => PlatformJudge.isBD,
};

/** A host's short name. Its adapter, its settings and its tests go by it, and the types miss whatever isn't there. */
export type HostCode = keyof typeof HOSTS;

/** Tells the host platform from what the host has installed, afresh at every look. */
export class PlatformJudge {
	static get isOppo(): boolean {
		return isQuickGame() && loadsByItself();
	}
	static get isVivo(): boolean {
		return isQuickGame() && !loadsByItself();
	}
	static get isMZ(): boolean {
		return has("mz_jsb");
	}
	static get isQQ(): boolean {
		return has("qq");
	}
	static get isWX(): boolean {
		return has("wx") && !has("qq") && !has("tt") && !has("ks");
	}
	/** WeChat's developer tools. */
	static get isWXDev(): boolean {
		return PlatformJudge.isWX && attempt("its system", () => wx().getSystemInfoSync().brand) === "devtools";
	}
	static get isTT(): boolean {
		return has("tt");
	}
	static get isHW(): boolean {
		return has("hbs");
	}
	static get isBD(): boolean {
		return has("swan");
	}
	static get isKS(): boolean {
		return has("ks");
	}
	/** The host that the game runs on; none in a browser. */
	static get host(): HostCode | undefined {
		return (Object.keys(HOSTS) as HostCode[]).find((code) => HOSTS[code]());
	}
	static get isStrict(): boolean {
		return PlatformJudge.isTT;
	}

	/** A short name for the log. */
	static getPlatformName(): string {
		return PlatformJudge.host ?? "dev";
	}
}

function isQuickGame(): boolean {
	return has("qg") && !has("hbs") && !has("mz_jsb");
}

/** Of the two hosts that share the object "qg", only OPPO shows the loading progress itself. */
function loadsByItself(): boolean {
	return typeof qg().setLoadingProgress === "function";
}
