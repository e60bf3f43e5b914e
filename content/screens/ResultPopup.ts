import { call, type MotionData, ref, Skeleton } from "../../engine";
import { ResultPopup } from "../../game/scripts/screens/ResultPopup";
import { effect } from "../kit/effect";
import { cheer } from "../kit/figures";
import { burst, heart, onBright, panel, ribbon, star } from "../kit/ui";
import { person } from "../scene/people";
import { group, Thing, thing } from "../scene/thing";
import { hostRewards } from "./hostRewards";
import { button, pinned, round, text, videoSign } from "./parts";
import { veil } from "./popupShell";

const BIG = { width: 400, height: 116, size: 48 };

const turning: MotionData = { length: 12, pose: (time, pose) => pose.bone("root", { angle: time * -30 }) };
const rays = new Thing("rays").with(Skeleton, {
	data: effect("rays", { rays: burst(900) }, { turn: turning }),
	animation: "turn",
	loop: true,
});

const win = group(
	"win",
	rays.at(0, 110),
	person("winner", "woman", { top: "orange" }, { idle: cheer }).at(0, -165).scaled(0.94),
	[-1, 0, 1].map((side) =>
		thing(`star${side}`, star(side ? 130 : 170))
			.at(side * 165, side ? 430 : 465)
			.turned(side * -14),
	),
	thing("ribbon", ribbon(640, 120)).at(0, 300),
	text("praise", "你是最棒的！", { width: 420, size: 56, ...onBright }).at(0, 308),
	group(
		"btnLayout",
		button("next", "下一关", call("", ResultPopup, "clickNextBtn"), BIG),
		button("replay", "重新挑战", call("", ResultPopup, "clickReplayBtn"), { ...BIG, look: "secondary" }).at(
			0,
			-132,
		),
	).at(0, -250),
).hidden();

const resurgence = group(
	"resurgence",
	thing("ground", panel(620, 700)),
	thing("heart", heart(190)).at(0, 190),
	text("offer", "观看广告可以立即复活", { width: 500, size: 42 }).at(0, 50),
	button("revive", "原地复活", call("", ResultPopup, "clickResurgenceBtn"), {
		...BIG,
		look: "green",
		sign: videoSign("ad").at(-140, 4),
	}).at(0, -80),
	button("abandon", "放弃", call("", ResultPopup, "clickAbandonBtn"), { ...BIG, look: "secondary" }).at(
		0,
		-220,
	),
).hidden();

const share = button("shareBtn", "分享", call("", ResultPopup, "clickShareBtn"), { ...BIG, look: "amber" });

export default new Thing("ResultPopup")
	.fillsScreen()
	.with(ResultPopup, {
		win: ref(win),
		btnLayout: ref("btnLayout"),
		shareBtn: ref(share),
		resurgence: ref(resurgence),
		lose: ref("lose"),
		...hostRewards.settings,
	})
	.holding(
		veil(190),
		win,
		resurgence,
		new Thing("lose").hidden(),
		share.at(0, -514).hidden(),
		pinned(round("btn_back", "home", call("", ResultPopup, "clickBackBtn"), 92), { left: 24, top: 24 }),
		hostRewards.nodes(ResultPopup, 300, 480),
	);
