import type { NodeSpec } from "../../engine";
import type { SpeakLine } from "../../game/scripts";
import { uneasy } from "./people";

/** What people say who are in trouble. */
const OUTCRY = /救命|糟了|完了|不好了|别过来|冒烟|着火|得救|怎么(?!样|了)|？！|！！/;

/** Whoever opens the level with an outcry looks like it. */
export function showOutcry(scene: readonly NodeSpec[], speech: readonly SpeakLine[]): void {
	const { role, duihua } = speech.find(({ id }) => id === 1) ?? {};
	if (role && duihua && OUTCRY.test(duihua)) worry(scene, role);
}

function worry(scene: readonly NodeSpec[], name: string): void {
	for (const one of scene) {
		if (one.name === name) uneasy(one);
		worry(one.children ?? [], name);
	}
}
