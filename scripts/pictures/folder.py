"""The folder of prepare.sh, from the command's arguments: render.py -- FOLDER loft-1"""
import os
import sys

arguments = sys.argv[sys.argv.index('--') + 1 :]
FOLDER = os.path.abspath(arguments.pop(0))
