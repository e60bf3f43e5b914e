import { Align, Label, ProgressBar, ref, Sprite } from "../../engine";
import { AppConst } from "../../game/scripts/app/AppConst";
import { LoadingUI } from "../../game/scripts/screens/LoadingUI";
import { progressFill, progressTrack, rays } from "../kit/ui";
import { Thing, thing } from "../scene/thing";
import { gameName } from "./gameName";
import { pinned, text } from "./parts";

const fill = thing("fill", progressFill(500));

/** What stands here must need no other file: it is the first thing that the player sees. */
export default new Thing("LoadingUI")
	.fillsScreen()
	.with(LoadingUI, {
		noticeLabel: ref("noticeLabel", Label),
		progressLabel: ref("ProgressLabel", Label),
		progressBar: ref("bar", ProgressBar),
		logoNode: ref("logo"),
		infoLabelNode: ref("infoLabel"),
	})
	.holding(
		thing("background", rays()).with(Align, { fill: true }),
		gameName().at(0, 170),
		thing("logo").hidden(),
		text("infoLabel", "", { size: 22 }).hidden(),
		thing("bar", progressTrack(520))
			.at(0, -180)
			.with(ProgressBar, { bar: ref(fill, Sprite) })
			.holding(fill),
		text("ProgressLabel", "0%", { width: 640, size: 34 }).at(0, -250),
		pinned(
			new Thing("bg")
				.size(700, 190)
				.holding(
					text("noticeLabel", "", { width: 690, height: 180, size: 24, wrap: true, color: "#8a5a34" }),
				),
			{ bottom: 50 },
		),
		pinned(
			text("VersionLabel", `v${new AppConst().VERSION}`, {
				size: 20,
				width: 200,
				height: 28,
				color: "#8a5a34",
			}),
			{
				bottom: 16,
			},
		),
	);
