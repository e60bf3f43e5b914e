import { expect } from "vitest";
import type { Level4255 } from "../../../game/subLevelCode4/Level4255";
import { levelOf, type Play } from "../../support/play";
import { lift, moveTo, pointOf, press } from "../../support/touch";

/** Steers the patient: to whatever falls and helps, or hurts, away from the rest, and through one half of the door. */
async function steer(play: Play, isGood: boolean): Promise<void> {
	const level = levelOf<Level4255>(play);
	await play.untilOpen();
	const from = pointOf(play.node("drag"));
	let finger = from;
	press(from);
	for (let tries = 0; tries < 600 && !level.isDecided; tries++) {
		const falling = play
			.node("map")
			.children.filter(
				({ name, active, y }) => active && /^(jiujing|cfj|bingdu|latiao)/.test(name) && y < 300,
			);
		const next = falling.sort((a, b) => a.y - b.y).find(({ y }) => y > -420);
		const wanted = next && /^(jiujing|cfj)/.test(next.name) === isGood;
		const away = next && next.x <= 0 ? 260 : -260;
		const x = play.node("men1").active ? (isGood ? 200 : -200) : next ? (wanted ? next.x : away) : 0;
		const to = { x: from.x + x, y: from.y };
		moveTo(finger, to);
		finger = to;
		await play.wait(0.1);
	}
	lift(finger);
	expect(level.livePecent > 0).toBe(isGood);
}

export const won = (play: Play) => steer(play, true);

export const lost = (play: Play) => steer(play, false);
