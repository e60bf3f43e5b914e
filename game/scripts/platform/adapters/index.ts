/*
 * Ties each host code to the adapter class that serves it; the table holds classes, so no adapter
 * is constructed until a caller uses `new`.
 */
import type { AdapterBase } from "../AdapterBase";
import type { HostCode } from "../PlatformJudge";
import { AdApterOppo } from "./AdApterOppo";
import { AdapterBD } from "./AdapterBD";
import { AdapterHW } from "./AdapterHW";
import { AdapterKS } from "./AdapterKS";
import { AdapterMZ } from "./AdapterMZ";
import { AdapterQQ } from "./AdapterQQ";
import { AdapterTT } from "./AdapterTT";
import { AdapterVivo } from "./AdapterVivo";
import { AdapterWX } from "./AdapterWX";

/**
 * `Record` makes a missing or unknown host code a compile error.
 */
export const ADAPTERS: Readonly<Record<HostCode, new () => AdapterBase>> = {
	ks: AdapterKS,
	wx: AdapterWX,
	oppo: AdApterOppo,
	vivo: AdapterVivo,
	mz: AdapterMZ,
	qq: AdapterQQ,
	hw: AdapterHW,
	tt: AdapterTT,
	bd: AdapterBD,
};
