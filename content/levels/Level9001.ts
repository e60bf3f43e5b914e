import { Level9001 } from "../../game/subLevelCode9/ballLevels";
import { cheer, sweat, talk } from "../kit/figures";
import { type IconName, icon, iconBody } from "../kit/icons";
import { cafe } from "../kit/places";
import { at, box, disc, faint, picture, line as stroke } from "../kit/shapes";
import { cover } from "../kit/thumbs";
import { level, line } from "../level";
import { person } from "../scene/people";
import { ball, board, solid, wall } from "../scene/physics";
import { bubble, stage } from "../scene/stage";
import { group, Thing, thing } from "../scene/thing";

const pearl = picture(
	"pearl",
	28,
	28,
	() => disc(14, 14, 14, "#4b2a1c") + disc(14, 13, 12, "#5d3625") + faint(0.6, disc(10, 8.5, 3.4, "#ffffff")),
);

const fruit = (name: IconName, ground: string) =>
	picture(
		name,
		66,
		66,
		() =>
			box(1.5, 3, 63, 62, "#c98f5a", 15) + box(1.5, 1, 63, 61, ground, 15) + at(11, 9, iconBody(name), 1.4),
	);

const [container, managers] = board({
	at: [0, 138],
	cell: 66,
	size: [11, 4],
	tiles: [
		fruit("strawberry", "#ffe3e8"),
		fruit("lemon", "#fff3b8"),
		fruit("grapes", "#eadffb"),
		fruit("kiwi-fruit", "#dcf5d2"),
	],
});

/** The shop's glass tank: fruit and pearls at the top, milk tea at the bottom. */
const tank = picture(
	"tank",
	750,
	930,
	() =>
		faint(0.88, box(6, 0, 738, 918, "#fffaf0", 34)) +
		faint(
			0.9,
			`<path d="M12 640q92 -26 184 0t184 0t184 0t174 0v244q0 26 -26 26h-674q-26 0 -26 -26z" fill="#e3b58a"/>`,
		) +
		stroke("M8 20V884q0 32 32 32H710q32 0 32 -32V20", "#ffffff", 12) +
		faint(0.7, stroke("M34 480V600M34 630V650", "#ffffff", 10)),
);

const shelf = picture(
	"shelf",
	300,
	30,
	() => box(0, 0, 300, 24, "#b9763f", 10) + box(0, 0, 300, 14, "#d9955a", 7),
);
const rail = picture("rail", 12, 84, () => box(0, 0, 12, 84, "#b9763f", 6));

export default level(Level9001, () => ({
	row: {
		configId: 9001,
		levelName: "珍珠奶茶",
		title: "放下珍珠，别挤走猫咪",
		time: 180,
		tipType: "D",
		lists: ["主编推荐"],
	},
	thumb: cover("bubble-tea", { beside: "cat" }),
	settings: { vacancy: ball("pearl", pearl) },
	...stage({
		place: cafe({ only: [] }),
		things: [
			thing("tank", tank).at(0, 50),
			wall(1, -383, 30, 40, 1100),
			wall(2, 383, 30, 40, 1100),
			wall(3, 0, 520, 800, 40),
			wall(4, 0, -422, 800, 40),
			solid(thing("box5", shelf).at(0, -132)),
			solid(thing("box6", rail).at(144, -82)),
			group("box", new Thing("nothing")).at(0, 370),
			solid(thing("box7", icon("cat", 84)).at(0, -78), {
				free: true,
				turns: false,
				shapes: [{ width: 72, height: 78 }],
				density: 1,
				friction: 0.3,
			}),
			container,
			solid(new Thing("lid").at(0, 260).size(750, 20)),
			person("nv1", "woman", { top: "teal" }, { idle: talk, idle2: sweat, idle3: cheer })
				.at(-245, -655)
				.scaled(0.53),
		],
		bubbles: [bubble("nv1", -195, -430, { width: 500 })],
		beside: [managers],
	}),
	speech: [
		line(2, "nv1", "换一换，三个一样的连成线，珍珠就掉下去啦！", "woman"),
		line(3, "nv1", "哎呀，猫掉下去了！", "woman"),
	],
}));
