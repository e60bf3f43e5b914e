import { type NodeSpec, Skeleton, type SkeletonData } from "../../engine";
import { UNEASY } from "../../game/scripts";
import type { SpeakLine } from "../../game/scripts/data/tables";

/** What people say who are in trouble. */
const OUTCRY = /救命|糟了|完了|不好了|别过来|冒烟|着火|得救|怎么(?!样|了)|？！|！！/;

/** Whoever opens the level with an outcry looks like it, unless the scene gives him another face. */
export function showOutcry(scene: readonly NodeSpec[], speech: readonly SpeakLine[]): void {
	const { role, duihua } = speech.find(({ id }) => id === 1) ?? {};
	if (role && duihua && OUTCRY.test(duihua)) worry(scene, role);
}

function worry(scene: readonly NodeSpec[], name: string): void {
	for (const one of scene) {
		for (const { type, settings } of one.name === name ? (one.components ?? []) : []) {
			const { data, skin } = settings as { readonly data?: SkeletonData; readonly skin?: string };
			if (type === Skeleton && !skin && data?.skins?.[UNEASY]) Object.assign(settings, { skin: UNEASY });
		}
		worry(one.children ?? [], name);
	}
}
