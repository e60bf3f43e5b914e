import { call, Label, type MethodName, ref } from "../../engine";
import { SignInUI } from "../../game/UIPrefabs/SignInUI";
import { signItem } from "../../game/UIPrefabs/signItem";
import { icon } from "../kit/icons";
import { box } from "../kit/shapes";
import { slot, tick, ticket, ui } from "../kit/ui";
import { drawing } from "../kit/ui/drawing";
import { group, Thing, thing } from "../scene/thing";
import { button, text, videoSign } from "./parts";
import { popup } from "./popupShell";

const DAY = { width: 188, height: 212 };
const GAP = 12;
const press = (method: MethodName<SignInUI>) => call("", SignInUI, method);

/** Three days in a row, and the last one alone. */
function day(index: number): Thing {
	const isLast = index === 6;
	const width = isLast ? 3 * DAY.width + 2 * GAP : DAY.width;
	const sign = (name: string, shown: Thing) => group(name, shown).at(0, 6).hidden();
	return new Thing(`day${index + 1}`)
		.at(isLast ? 0 : ((index % 3) - 1) * (DAY.width + GAP), 236 - Math.floor(index / 3) * (DAY.height + GAP))
		.with(signItem, {
			dayLabel: ref(`day${index + 1}/day`, Label),
			awardLabel: ref(`day${index + 1}/award`, Label),
			light: ref(`day${index + 1}/light`),
			TIP: ref(`day${index + 1}/TIP`),
			UNLOCKLEVEITES: ref(`day${index + 1}/UNLOCKLEVEITES`),
			EXPREIENCECARD: ref(`day${index + 1}/EXPREIENCECARD`),
			check: ref(`day${index + 1}/check`),
			f_bd1_dark: ref(`day${index + 1}/f_bd1_dark`),
		})
		.holding(
			thing("ground", slot(width, DAY.height)),
			thing("light", slot(width, DAY.height, true)).hidden(),
			text("day", "", { width: width - 30, size: 32, color: ui.heading }).at(0, 72),
			sign("TIP", thing("icon", icon("light-bulb", 84))),
			sign("UNLOCKLEVEITES", thing("icon", ticket(96))),
			sign("EXPREIENCECARD", thing("icon", icon("unlocked", 84))),
			text("award", "", { width: width - 24, size: 26 }).at(0, -70),
			thing(
				"f_bd1_dark",
				drawing("taken", width, DAY.height, () => box(0, 0, width, DAY.height, "#6b5545", 24)),
			)
				.faded(120)
				.hidden(),
			thing("check", tick(96)).hidden(),
		);
}

const days = group("days", ...Array.from({ length: 7 }, (_, i) => day(i)));
const claim = group(
	"getBtn",
	button("btn2", "签到领取", press("receive"), { width: 270, height: 104, look: "secondary" }).at(-145, 0),
	button("btn1", "三倍领取", press("tripleReceive"), {
		width: 270,
		height: 104,
		sign: videoSign("ad", 40).at(-92, 4),
	}).at(145, 0),
).at(0, -420);
const taken = text("taken", "已领取", { width: 520, size: 40, color: ui.heading }).at(0, -420);

export default popup(
	"SignInView",
	SignInUI,
	{
		title: "七日签到",
		width: 680,
		height: 1050,
		settings: { signParentNode: ref(days), getBtn: ref(claim), alreadyReceivedBtn: ref(taken) },
	},
	days,
	claim,
	taken,
);
