import { Level9008 } from "../../game/subLevelCode9/Level9008";
import { cheer, shock, sulk, sweat, swim, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { at, box, disc, faint, hang, markup, picture, repainted } from "../kit/shapes";
import { level, line } from "../level";
import { animal, person } from "../scene/people";
import { liquid, plank } from "../scene/physics";
import { pin, twoTanks } from "../scene/pins";
import { bubble, stage } from "../scene/stage";
import { area, thing } from "../scene/thing";

const tanks = picture(
	"tanks",
	720,
	1070,
	() =>
		faint(0.6, box(0, 0, 720, 1070, "#fffaf0", 20)) +
		faint(0.5, box(0, 590, 470, 480, "#ecd3a2", 16)) +
		faint(0.5, box(490, 500, 230, 330, "#ffcdb5", 16)),
);
/** Soup like that goes to a fish's head. */
const burning = picture("burning fish", 430, 190, () => {
	const red = repainted(markup(icon("tropical-fish", 190)), { "#00a6ed": "#f0452e", "#8d65c5": "#b3202c" });
	const breath = `<g transform="translate(4 174)rotate(-90)">${markup(icon("fire", 130))}</g>`;
	return breath + at(120, 0, red);
});
/** Without water it has lost its colour. */
const thirsty = picture("thirsty fish", 190, 190, () =>
	repainted(markup(icon("tropical-fish", 190)), { "#00a6ed": "#a9bfc9", "#8d65c5": "#8d8598" }),
);
const bathing = picture(
	"bathing fish",
	190,
	190,
	() =>
		markup(icon("tropical-fish", 190)) +
		hang(icon("sunglasses", 74), 42, 98) +
		[
			[30, 26, 12],
			[56, 12, 8],
			[12, 52, 7],
		]
			.map(([x, y, size]) =>
				faint(0.8, disc(x, y, size, "#8fd8ff") + disc(x - 2, y - 2, size * 0.4, "#ffffff")),
			)
			.join(""),
);
/** What the lock is told by: the two lie over each other, or not. */
const act = (width: number, x: number) => area("act", x, 0, width, 40);

export default level(Level9008, () => ({
	row: {
		configId: 9008,
		levelName: "小鱼缺水",
		title: "清水给小鱼，辣汤给厨师\n拉开插销，先后别弄错",
		time: 120,
		tipType: "D",
	},
	card: { at: [30, -370], width: 560 },
	...stage({
		place: kitchen({ only: [] }),
		things: [
			thing("", tanks).at(0, 40),
			person(
				"cook",
				"man-cook",
				{ clothes: "apron", top: "white" },
				{ idle: talk(), idle2: cheer({ thing: icon("pot-of-food", 150) }) },
			)
				.at(228, -468)
				.scaled(0.42),
			animal(
				"yeye",
				thirsty,
				{ size: 190, shadow: false },
				{
					idle: sweat(),
					idle2: swim({ shows: bathing }),
					idle3: shock({ shows: burning }),
					idle4: sulk({ thing: icon("cactus", 80) }),
				},
			).at(-112, -470),
			liquid({
				name: "water1",
				color: 0x46b6f2,
				radius: 0.2,
				blocks: [{ x: 0, y: 445, width: 572, height: 112 }],
			}),
			liquid({
				name: "water2",
				color: 0xf0582c,
				radius: 0.2,
				blocks: [{ x: 0, y: 290, width: 443, height: 76 }],
			}),
			twoTanks(),
			plank(11, 228, -250, 230, 24),
			plank(23, 228, -482, 250, 28),
			// The shelf over the fish, with its gap.
			plank(21, -255, -150, 160, 24),
			plank(22, 20, -150, 170, 24),
			pin(
				4,
				-120,
				-150,
				110,
				0,
				act(50, 55),
				thing("lock", icon("locked", 60)).at(62, -26),
				thing("openLock", icon("unlocked", 60)).at(70, -34).turned(-28).hidden(),
			),
			pin(5, -22, -88, 66, 90, act(40, -60)),
		],
		// Under his feet: over him is the soup that he speaks of.
		bubbles: ["yeye", bubble("cook", 228, -484, { below: true })],
	}),
	speech: [
		line(1, "cook", "汤好了！小鱼，过来泡泡？", "man"),
		line(2, "yeye", "咕噜……怎么还放了花椒？！", "animal"),
		line(3, "yeye", "水没了，我成鱼干了！", "animal"),
		line(4, "yeye", "辣汤都到我头顶了！", "animal"),
	],
}));
