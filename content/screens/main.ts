import { Align, Blocker, ref, Skeleton, type SkeletonData } from "../../engine";
import { LoadingMask } from "../../game/scripts/screens/LoadingMask";
import { UIManager } from "../../game/scripts/screens/UIManager";
import { disc } from "../kit/shapes";
import { ui } from "../kit/ui";
import { drawing } from "../kit/ui/drawing";
import { group, Thing } from "../scene/thing";
import LoadingUI from "./LoadingUI";
import { text } from "./parts";
import { veil } from "./popupShell";

const DOTS = [0, 1, 2, 3];

/** Balls that jump one after the other. */
const jumping: SkeletonData = {
	name: "loading",
	bones: [{ name: "root" }, ...DOTS.map((i) => ({ name: `ball${i}`, parent: "root", x: (i - 1.5) * 56 }))],
	slots: DOTS.map((i) => ({
		name: `ball${i}`,
		bone: `ball${i}`,
		picture: drawing(`ball${i}`, 40, 40, () => disc(20, 20, 20, [ui.orange, ui.amber, ui.green, ui.red][i])),
	})),
	motions: {
		animation: {
			length: 1.2,
			pose: (time, pose) => {
				for (const i of DOTS) {
					const beat = (time / 1.2 - i * 0.14 + 1) % 1;
					pose.bone(`ball${i}`, { y: beat < 0.4 ? Math.sin((beat / 0.4) * Math.PI) * 60 : 0 });
				}
			},
		},
	},
};

const waiting = group(
	"view",
	veil(110),
	new Thing("loading").at(0, 20).with(Skeleton, { data: jumping, animation: "animation", loop: true }),
	text("label", "加载中...", { size: 40, color: "#ffffff" }).at(0, -60),
);

const root = (name: string) => new Thing(name).fillsScreen();

/** The one scene of the game. Its roots lie in this order, the last one on top. */
export const mainScene = new Thing("Canvas")
	.at(375, 667)
	.fillsScreen()
	.with(UIManager, {
		uiRoot: ref("UI"),
		popupRoot: ref("Popup"),
		toastRoot: ref("Toast"),
		loadingMask: ref("LoadingMask"),
		debugRoot: ref("debug"),
		LoadingUI,
	})
	.holding(
		root("UI"),
		root("Popup"),
		root("Toast"),
		root("LoadingMask")
			.with(Align, { fill: true })
			.with(Blocker)
			.with(LoadingMask, { view: ref(waiting) })
			.holding(waiting)
			.hidden(),
		root("debug"),
		root("Main Camera"),
	);
