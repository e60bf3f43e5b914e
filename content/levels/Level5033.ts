import { Level5033 } from "../../game/subLevelCode5/clickFindLevels";
import { cheer, cry, laugh, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { line, picture } from "../kit/shapes";
import { counter, lantern, stallRoof } from "../kit/things";
import { level } from "../level";
import { laid } from "../scene/crowd";
import { differs, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

/** Whoever stands in it hides the far side, `hidden` to the left and right of the middle. */
const hoop = (hidden: number) =>
	picture(`hoop ${hidden}`, 120, 50, () => {
		const far = 25 - 18 * Math.sqrt(1 - (hidden / 53) ** 2);
		return line(`M${60 - hidden} ${far}A53 18 0 1 0 ${60 + hidden} ${far}`, "#ff5a5f", 10);
	});

/** What is left to throw. */
const hoops = picture("hoops", 130, 90, () =>
	["#ffd34f", "#5fd0ff", "#ff5a5f"]
		.map(
			(color, i) =>
				`<ellipse cx="65" cy="${30 + i * 14}" rx="54" ry="20" fill="none" stroke="${color}" stroke-width="10"/>`,
		)
		.join(""),
);

export default level(Level5033, () => ({
	row: {
		configId: 5033,
		levelName: "夜市套圈",
		title: "夜市套圈，老板说：随便套！\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [90, -160], width: 480 },
	...pairScene(Level5033, {
		place: villageRoad({ width: 1100, time: "night", only: [], ownSun: true }),
		ground: villageRoad({ time: "night", only: [] }),
		floor: 0.64,
		lastWord: ["boss", "小朋友，求你回家写作业吧！", "man"],
		endings: { boss: cry(), girl: cheer() },
		things: [
			put("full-moon", -290, 160, 80),
			differs("套住月亮", null, hoop(34), -290, 160, 126),
			put(stallRoof({ width: 360, height: 300 }), -40, 50, 360),
			sign("大神别来", "label", ["十元三个圈", "高手请回家"], -40, 172),
			[-190, 110].map((x) => put(lantern(), x, 60, 50)),
			somebody(
				"boss",
				"man-beard",
				-50,
				-112,
				{ face: "happy", clothes: "apron", top: "red", holds: icon("money-bag", 130) },
				posing({ handL: [72, 42], handR: [108, 50], lean: 5, head: 6 }),
				{
					老板哭了: ["face", { face: "crying" }, "loudly-crying-face"],
					只剩一块: ["hand", { holds: icon("coin", 90) }, "coin"],
				},
				1.1,
			),
			differs("套住老板", null, hoop(38), -50, -14, 150),
			laid(
				counter({ width: 400, height: 100 }),
				-130,
				-184,
				differs("小熊没了", "teddy-bear", null, -152, 0, 96),
				differs("换成袜子", "robot", "socks", -66, 0, 80),
				differs("奖杯没了", "trophy", null, 20, 0, 84),
			),
			somebody("grandma", "old-woman", 262, -110, { clothes: "tunic", top: "purple" }, laugh(), {
				奶奶抱瓜: ["hand", { holds: icon("watermelon", 150) }, "watermelon"],
			}),
			differs("西瓜没了", "watermelon", null, -180, -164, 84),
			put("goose", -282, -140, 124),
			differs("套住大鹅", null, hoop(18), -304, -120, 78),
			somebody(
				"girl",
				"girl",
				150,
				-204,
				{ face: "happy", build: "small", top: "yellow", clothes: "frock", holds: hoops, holdsIn: "left" },
				posing({ handL: [132, 132], handR: [72, 42], lean: 6, head: 4 }, { watches: "left" }),
				{
					抱走小熊: ["hand", { holds: icon("teddy-bear", 170) }, "teddy-bear"],
				},
				1.25,
			),
		],
	}),
}));
