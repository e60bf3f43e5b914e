import { at, dark, faint, light, line, type Markup } from "../shapes";
import { SHADOW } from "./colors";
import type { HeadName } from "./heads";

/** Strands of hair as it is combed, each in an icon's own 32 × 32 units: from the parting, and down at the sides. */
const COMBED = {
	long: "M11.8 7.9Q14.2 10.4 19.4 10.7M12.2 6Q16.6 9.1 23.6 9.6M14.6 4.4Q20.4 5.8 25.8 10M10 7.4Q7.4 8.8 6.4 12.6M8.8 6.2Q6 8 5.4 11.6M4.9 16.6Q3.8 19.6 4.7 22.2Q4.3 25.2 6.6 27.6M27.1 16.6Q28.2 19.6 27.3 22.2Q27.7 25.2 25.4 27.6",
	girl: "M11.6 7Q14.4 10.9 20.4 11.4M12.6 5Q17 9.4 25 10.6M15.4 3.6Q21.8 5.2 26 9.6M9.8 6.6Q7.2 8.8 5.8 13M6.6 24Q5 25.4 4.6 27.4M25.4 24Q27 25.4 27.4 27.4",
	boy: "M13.9 8.9Q16.4 10.9 21.4 10.9M13 6Q17.4 8.9 25.4 9M17.4 3.8Q21.6 4.8 25.2 7.2M9.4 8.6Q10 10.6 12 11M9.6 5.2Q6.8 7.8 6.4 12.4",
	child:
		"M13.9 8.6Q16.4 10.8 21.6 10.9M12.8 5.6Q17.8 8.4 25.8 9M13 3.6Q19.4 4.4 25.6 4.4M11 8Q8.4 9.8 5.8 10.2M9.6 5.2Q5.6 7 4.8 12",
	short:
		"M9.4 6.6Q11.4 4 13.6 3.1M13 6.2Q14.6 4.2 17 3.5M17.4 6.2Q19 4.6 21 4.3M21.6 6.6Q23 5.9 24.8 6.6M6 8.4Q5.4 11 6.2 14M26 8.4Q26.6 11 25.8 14",
	parted: "M16.6 6.6Q18.6 8.9 22.6 9M16.2 4.6Q19.8 7.2 25 8M14.2 5.8Q9.6 5.4 7 9.8M13.4 3.8Q8 4.6 5.8 9.2",
} as const;

const HAIRCUTS: { readonly [name in HeadName]?: keyof typeof COMBED } = {
	woman: "long",
	"woman-red-hair": "long",
	"woman-blonde-hair": "long",
	"woman-white-hair": "long",
	girl: "girl",
	boy: "boy",
	child: "child",
	man: "short",
	"man-red-hair": "short",
	"man-blonde-hair": "short",
	person: "parted",
	"person-beard": "parted",
	"person-blonde-hair": "parted",
};

const isDark = (color: string) => Number.parseInt(color.slice(1, 3), 16) < 110;

/** What shows that hair is combed; nothing for curls, hats and bald heads. */
export function combed(name: HeadName, color: string): Markup {
	const cut = HAIRCUTS[name];
	return cut ? line(COMBED[cut], isDark(color) ? light(color, 0.11) : dark(color, 0.1), 0.5) : "";
}

/** Locks as one sees them from behind, counted from the chin's middle: they turn around the crown, or fall from it. */
const BEHIND = {
	short:
		"M1.4 -21.6Q-3.6 -21.4 -6.4 -16.4M1 -20.4Q-2.2 -17 -2 -11.4M2.2 -20.6Q5.4 -17 4.2 -11M2.4 -21.8Q6.6 -20.6 8 -15.4M-7 -11Q-6.6 -7.6 -4.8 -6.2M7.2 -10.6Q6.8 -7.4 5 -6",
	long: "M-.6 -25Q-7 -21.4 -8.4 -14.4Q-9.4 -8 -7.4 -2.6M.8 -24.8Q6.6 -21 7.6 -14Q8.4 -8 6.4 -2M-.6 -21Q-3.4 -15 -2.4 -8.4M1.4 -20Q3.2 -13 1.8 -5M-11.6 -13Q-12.6 -9 -11.2 -5M11.2 -13Q12.4 -9 10.8 -5",
	pigtails:
		"M-1 -21Q-7.4 -18.6 -8.8 -9.6M-1 -15Q-6 -12.4 -8.4 -8.4M1 -21Q7.4 -18.6 8.8 -9.6M1 -15Q6 -12.4 8.4 -8.4",
	bun: "M-7.8 -7Q-6.8 -17 -1.8 -22.6M7.8 -7Q6.8 -17 1.8 -22.6M-3 -4.6Q-3.4 -14 -.9 -21M3 -4.6Q3.4 -14 .9 -21",
	underHat: "M-5 -12Q-6.4 -8 -4.8 -3.6M-.6 -12Q-1.4 -8 -.6 -5M4 -12Q5.6 -8 4.4 -4",
} as const;

const KINDS: readonly (readonly [RegExp, keyof typeof BEHIND])[] = [
	[/^girl/, "pigtails"],
	[/^old-woman/, "bun"],
	[/^woman(-(curly|red|blonde|white)-hair)?$/, "long"],
	[/^(boy|child|older-person|(man|person)(-beard|-\w+-hair)?)$/, "short"],
];

/** What shows that a head is seen from behind, in the icon's own colours. */
export function backHair(name: HeadName): Markup {
	const kind = KINDS.find(([names]) => names.test(name))?.[1] ?? "underHat";
	return (
		faint(0.2, line(BEHIND[kind], "#4a2412", 0.55)) +
		at(0.5, 0.2, faint(0.13, line(BEHIND[kind], "#ffffff", 0.4))) +
		(kind === "pigtails" ? line("M0 -24Q.5 -14 0 -4.4", SHADOW, 0.4) : "")
	);
}
