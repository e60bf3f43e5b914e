import type { AdapterBase } from "../AdapterBase";
import { PlatformJudge } from "../PlatformJudge";
import { AdApterOppo } from "./AdApterOppo";
import { AdapterBD } from "./AdapterBD";
import { AdapterHW } from "./AdapterHW";
import { AdapterKS } from "./AdapterKS";
import { AdapterMZ } from "./AdapterMZ";
import { AdapterQQ } from "./AdapterQQ";
import { AdapterTT } from "./AdapterTT";
import { AdapterVivo } from "./AdapterVivo";
import { AdapterWX } from "./AdapterWX";

/** The hosts' adapters; the first whose test holds serves, since some hosts also install another's object. */
export const ADAPTERS: readonly { serves: () => boolean; Adapter: new () => AdapterBase }[] = [
	{ serves: () => PlatformJudge.isKS, Adapter: AdapterKS },
	{ serves: () => PlatformJudge.isWX, Adapter: AdapterWX },
	{ serves: () => PlatformJudge.isOppo, Adapter: AdApterOppo },
	{ serves: () => PlatformJudge.isVivo, Adapter: AdapterVivo },
	{ serves: () => PlatformJudge.isMZ, Adapter: AdapterMZ },
	{ serves: () => PlatformJudge.isQQ, Adapter: AdapterQQ },
	{ serves: () => PlatformJudge.isHW, Adapter: AdapterHW },
	{ serves: () => PlatformJudge.isTT, Adapter: AdapterTT },
	{ serves: () => PlatformJudge.isBD, Adapter: AdapterBD },
];
